import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { noop } from '@/utils/noop';

import { DateFilterModal } from './DateFilterModal';

test('“Hoy” means the new day when the page has stayed open past midnight', async () => {
  jest.useFakeTimers({ now: new Date('2026-03-10T23:59:00-03:00') });
  const choose = jest.fn();
  const page = (visible: boolean) => (
    <DateFilterModal
      visible={visible}
      selectedDate=""
      onClose={noop}
      onPressFilter={choose}
      cleanFilter={noop}
    />
  );
  const { rerender } = await render(page(true));
  await rerender(page(false));
  await act(() => jest.advanceTimersByTimeAsync(1000)); // until the sheet has gone
  jest.setSystemTime(new Date('2026-03-11T00:01:00-03:00'));
  await rerender(page(true));
  await fireEvent.press(screen.getByText('Hoy'));
  expect(choose).toHaveBeenCalledWith(expect.objectContaining({ dateFrom: '2026-03-11' }));
  jest.useRealTimers();
});
