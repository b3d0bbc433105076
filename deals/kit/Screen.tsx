import { ScreenDefault, type ScreenDefaultProps } from './ScreenDefault';
import { ScreenDovrin, type ScreenDovrinProps } from './ScreenDovrin';
import { templateLoader } from './templateLoader';

export type { ScreenBody, ScreenHandle } from './screenFrame';

/** The frame of every screen, in the variant that the configuration names. */
export const Screen = templateLoader<ScreenDefaultProps & ScreenDovrinProps>(
  'screen',
  { dovrin: ScreenDovrin },
  ScreenDefault,
);
