import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';

import { Pager } from './Pager';

test('only a swipe leads back to the previous page, not a pause in a slide or a page on top', async () => {
  jest.useFakeTimers();
  const onPage = jest.fn();
  const pagerAt = (page: number) => (
    <Pager page={page} onPage={onPage}>
      <View />
      <View />
    </Pager>
  );
  await render(pagerAt(0));
  const scroller = screen.root as NonNullable<typeof screen.root>;
  const restAt = async (x: number, width = 390) => {
    await fireEvent(scroller, 'scroll', {
      nativeEvent: { contentOffset: { x, y: 0 }, layoutMeasurement: { width, height: 600 } },
    });
    await act(() => jest.runAllTimers());
  };

  await screen.rerender(pagerAt(1));
  await restAt(1);
  expect(onPage).not.toHaveBeenCalled();

  await fireEvent(scroller, 'touchStart');
  await restAt(0, 0); // another page has covered it
  expect(onPage).not.toHaveBeenCalled();
  await restAt(0);
  expect(onPage).toHaveBeenCalledWith(0);
});

test('a single page doesn’t scroll, so that Android’s pager takes no touches from a carousel on it', async () => {
  await render(
    <Pager page={0} onPage={jest.fn()}>
      {[<View key="only" />]}
    </Pager>,
  );
  expect(screen.root).toHaveProp('scrollEnabled', false);
});
