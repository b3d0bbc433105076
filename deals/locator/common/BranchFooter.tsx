import { Button } from '../../kit/Button';
import { ButtonBar } from '../../kit/ButtonBar';
import type { LabelText } from '../../kit/Label';
import { Metrics } from '../../kit/metrics';

type Way = { label: LabelText; onPress: () => void };

/** The ways to a branch, always at hand. */
export const BranchFooter = ({ call, directions }: { call?: Way | false; directions?: Way | false }) =>
  call || directions ? (
    <ButtonBar isRaised>
      {call && <Button flex icon="phone" {...call} />}
      {directions && <Button flex secondary icon="navigation" {...directions} />}
    </ButtonBar>
  ) : null;

/** The room that the content above has to leave free for this footer. */
export const FOOTER_HEIGHT = 44 + 2 * Metrics.space2x + Metrics.bottomSpacing;
