/*
 * Frames a step with the small car header and shows either the caller's plan or one reason for its
 * absence. The reasons have a fixed rank: something no longer offered, a changed price, a failed
 * load, and last no plan or no answers. Each comes with an action that leads out of the dead end.
 * While the terms are being fetched no reason is shown, because it could be wrong a moment later.
 */
import type { ReactNode } from 'react';
import { messagesOf } from '../../../platform/messages';
import { LoadFailure } from '../../kit/LoadFailure';
import { NoResult } from '../../kit/NoResult';
import type { Navigation } from '../../shell/navigation/types';
import { goTo, startFinancing } from '../goTo';
import { CarHeader } from '../kit/CarHeader';
import { Step, type StepProps } from '../kit/Step';
import type { LoanTerms } from '../loan/useLoanTerms';

/**
 * The three texts ending in Gone are looked up by a key made from the terms' gone value, so "car"
 * finds carGone. A new value needs a text with the matching name.
 */
const messages = messagesOf('carFinance.screens.PaymentPlanScreen', {
  failed: 'The terms of the loan could not be loaded.',
  noPlan: 'There is no payment plan for your answers.',
  noAnswers: 'A payment plan begins with a car and a few questions.',
  change: 'Change your answers',
  start: 'Choose a car',
  newPrice: 'The price of this car has changed since you made your plan.',
  showCar: 'Show the car',
  financingGone: 'Your way of financing is no longer offered.',
  insuranceGone: 'Your insurance is no longer offered for this loan.',
  carGone: 'This car is no longer offered.',
});

/**
 * The type leaves children optional, as callers pass a falsy value when they have nothing to show.
 */
type Props = Omit<StepProps, 'children'> & {
  navigation: Navigation;
  terms: LoanTerms;
  /** Missing when the terms allow no plan. */
  children?: ReactNode;
};

/** A step that shows the car and what is calculated for it, or why there is nothing. */
export function PlanStep({ terms, children: plan, next, ...props }: Props) {
  const { journey, gone, fetching, error, reload } = terms;
  // What is gone outranks a plan: even if the caller could still calculate one, it is hidden and
  // the reason takes its place.
  const children = !gone && plan;
  const { carId, carVariantId, imageIndex } = journey;
  const isKnown = Boolean(terms.eligibility); // only the questions bring the eligibility
  // The next button depends on the content, so nobody goes on from a step that shows only a
  // reason. The financing questions are started from the parent navigation where there is one, and
  // from this one otherwise. Without an eligibility the last reason leads to Home to choose a car;
  // with one it leads back to the questions.
  return (
    <Step
      {...props}
      next={Boolean(children) && next}
      isBusy={props.isBusy || fetching}
      banner={<CarHeader {...{ carId, carVariantId, imageIndex }} isSmall />}
    >
      {children}
      {!children &&
        !fetching &&
        (gone ? (
          <NoResult
            message={messages[`${gone}Gone`]}
            actionLabel={gone === 'car' ? messages.start : messages.change}
            actionPress={() =>
              gone === 'car'
                ? goTo(props.navigation, 'Home')
                : startFinancing(props.navigation.getParent() ?? props.navigation)
            }
          />
        ) : terms.hasNewPrice ? (
          <NoResult
            message={messages.newPrice}
            actionLabel={messages.showCar}
            actionPress={() => goTo(props.navigation, 'CarDetail', { carId, carVariantId })}
          />
        ) : error ? (
          <LoadFailure message={messages.failed} onRetry={reload} />
        ) : (
          <NoResult
            message={isKnown ? messages.noPlan : messages.noAnswers}
            actionLabel={isKnown ? messages.change : messages.start}
            actionPress={() => goTo(props.navigation, isKnown ? 'FinancingEligibility' : 'Home')}
          />
        ))}
    </Step>
  );
}
