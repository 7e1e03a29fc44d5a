import { Fragment, type ReactNode } from 'react';

import type { CreditCardTrackingStep } from '@/services/CreditCardsService.types';
import { Colors } from '@/theme/Colors';

import { SubStepLabel } from './SubStepLabel';
import { Tracking, type TrackingColor } from './Tracking';

const { springGreen, grayAlto, white, red } = Colors;
const colored = (fill: string, borderColor: string, lineColor: string): TrackingColor => ({
  backgroundColor: fill,
  borderColor,
  lineColor,
});
const greenDot = colored(springGreen, springGreen, grayAlto);
const greenLine = colored(springGreen, springGreen, springGreen);
const hollow = colored(white, grayAlto, grayAlto);
const redLine = colored(red, red, red);

const dashOf = (step: CreditCardTrackingStep | undefined) => (step?.status === 'FAIL' ? red : springGreen);

/** Renders the events of a delivery as a timeline. Those still ahead are left out. */
export function showSubSteps(subSteps: readonly CreditCardTrackingStep[]): ReactNode {
  const done = subSteps.filter(({ status }) => status === 'OK').length;
  const drawn = subSteps.filter(({ status }) => status !== 'ABSENT');

  function colorOf({ status }: CreditCardTrackingStep, index: number) {
    if (index === 0 && done === 1) return greenDot;
    if (status !== 'OK') return hollow;
    return index === done - 1 ? greenDot : greenLine;
  }

  return drawn.map((step, index) => {
    const linked = step.linkedSteps ?? [];
    return (
      // biome-ignore lint/suspicious/noArrayIndexKey: a step is identified by its position
      <Fragment key={index}>
        <Tracking
          color={colorOf(step, index)}
          showDash={linked.length > 0}
          dashColor={dashOf(linked[0])}
          hideLine={linked.length === 0 && index === subSteps.length - 1}
          labelComponent={<SubStepLabel step={step} />}
        />
        {linked.map((event, place) => (
          <Tracking
            // biome-ignore lint/suspicious/noArrayIndexKey: an event is identified by its position
            key={place}
            showDash
            color={event.status === 'FAIL' ? redLine : greenDot}
            dashColor={dashOf(event)}
            hideLine={place === linked.length - 1}
            labelComponent={<SubStepLabel step={event} />}
          />
        ))}
      </Fragment>
    );
  });
}
