/*
 * Shows a switch for each rider of one policy and hands the riders switched on to the caller when
 * Next is pressed. The selection starts from the claims given, and each press stores a new list
 * with that rider added or taken out. Next stays disabled while nothing is selected.
 */
import { messagesOf } from '../../../platform/messages';
import { FooterButtons } from '../../kit/FooterButtons';
import { SwitchRow } from '../../kit/SwitchRow';
import type { PolicyRider, PolicyRiderGroup } from '../policyRiders';
import { isIn, toggled } from '../toggled';
import { useGivenSelection } from '../useGivenSelection';

const messages = messagesOf('app.screens.ClaimSelection', { nextLabel: 'Next' });

type Props = {
  policyRiders: PolicyRiderGroup;
  /** What is switched on at first, and whenever it is given anew. */
  claims?: PolicyRider[];
  onNextPress: (riders: PolicyRider[]) => void;
};

/** What a policy covers, to choose what the claim is for. */
export function ClaimSelection({ policyRiders: { riders }, claims, onNextPress }: Props) {
  const [given, setSelection] = useGivenSelection(claims);
  // Given riders that this policy does not cover are left out here. Otherwise they would enable
  // Next and be handed on without a switch to turn them off.
  const selection = given.filter((rider) => isIn(riders, rider));
  return (
    <>
      {riders.map((rider) => (
        <SwitchRow
          key={rider.id}
          title={rider.title}
          picture={rider.icon ? { uri: rider.icon } : undefined}
          active={isIn(selection, rider)}
          onPress={() => setSelection(toggled(selection, rider))}
        />
      ))}
      <FooterButtons
        onNextLabel={messages.nextLabel}
        nextEnabled={selection.length > 0}
        onNextPress={() => onNextPress(selection)}
      />
    </>
  );
}
