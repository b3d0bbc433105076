import type { ReactElement } from 'react';
import { messagesOf } from '../../../platform/messages';
import { number } from '../../../platform/read';
import { FullScreenLoader } from '../../kit/Loader';
import { LoadFailure } from '../../kit/LoadFailure';
import { NoResult } from '../../kit/NoResult';
import { type CarId, type CarRichContentSet, useCarRichContent } from '../catalogue';

const messages = messagesOf('carFinance.components.MediaOf', {
  failed: 'The pictures could not be loaded.',
  none: 'There are no such pictures of this car.',
});

type Props = {
  params?: CarId;
  kind: keyof CarRichContentSet;
  /** Drawn once the pictures are there. */
  children: (addresses: string[]) => ReactElement;
};

/** The pictures of one kind that a car has. */
export function MediaOf({ params, kind, children }: Props) {
  const car = { carId: number(params?.carId), carVariantId: number(params?.carVariantId) };
  const { data, fetching, error, reload } = useCarRichContent(car);
  const pictures = data?.[kind];
  if (pictures?.length) return children(pictures.map(({ pathUrl }) => pathUrl));
  if (fetching) return <FullScreenLoader />;
  return error ? <LoadFailure message={messages.failed} onRetry={reload} /> : <NoResult message={messages.none} />;
}
