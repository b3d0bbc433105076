/*
 * Lets the customer choose a stage of life and then a plan offered for it. It holds no state: both
 * choices come in as ids and go out through callbacks, and the plans follow from the chosen stage.
 * Next opens once both ids are there.
 */
import { StyleSheet, View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { Dropdown } from '../../kit/Dropdown';
import { FooterButtons } from '../../kit/FooterButtons';
import { metrics } from '../../kit/metrics';
import { type NeedPlanRecord, useNeedAnalysisLifeStage, useNeedAnalysisPlans } from '../needAnalysisConfigs';
import { LifeStageListItem } from './LifeStageListItem';
import { StepHeading } from './StepHeading';

const messages = messagesOf('app.screens.NeedAnalysisToolScreen LifeStage', {
  heading: 'Select Your Life Stage',
  needLabel: 'Define Your Need',
  title: 'Select plan',
  nextLabel: 'Next',
});

type Props = {
  /**
   * Null until a stage is chosen, which also keeps the plan dropdown disabled.
   */
  selectedLifeStageId: string | null;
  onStageChange: (id: string) => void;
  selectedPlanId: string | null;
  /**
   * Gets the whole plan record, whereas a stage is reported by its id.
   */
  onPlanChange: (plan: NeedPlanRecord) => void;
  onNextPress: () => void;
};

export function LifeStage({ selectedLifeStageId, onStageChange, selectedPlanId, onPlanChange, onNextPress }: Props) {
  const stages = useNeedAnalysisLifeStage();
  const plans = useNeedAnalysisPlans(selectedLifeStageId);
  // The dropdown marks its selection by name, so the plan's id is turned into a name first; an id
  // that is not among this stage's plans shows as no selection. Next looks at the two ids alone
  // and relies on the owner of the state for a plan that fits the stage.
  return (
    <>
      <StepHeading>{messages.heading}</StepHeading>
      <View accessibilityRole="radiogroup" style={styles.stages}>
        {stages.map((stage) => (
          <LifeStageListItem
            key={stage.id}
            data={stage}
            active={stage.id === selectedLifeStageId}
            onSelect={() => onStageChange(stage.id)}
          />
        ))}
      </View>
      <View style={styles.need}>
        <Dropdown
          label={messages.needLabel}
          title={messages.title}
          disabled={!selectedLifeStageId}
          limit={0}
          data={plans.map((plan) => ({ ...plan, label: plan.name }))}
          selectionProperty="name"
          selectedValue={plans.find(({ id }) => id === selectedPlanId)?.name}
          onSelect={onPlanChange}
        />
      </View>
      <FooterButtons
        onNextLabel={messages.nextLabel}
        nextEnabled={Boolean(selectedLifeStageId && selectedPlanId)}
        onNextPress={onNextPress}
      />
    </>
  );
}

const styles = StyleSheet.create({
  stages: { gap: metrics.space1x, marginHorizontal: metrics.space2x },
  need: { margin: metrics.space2x },
});
