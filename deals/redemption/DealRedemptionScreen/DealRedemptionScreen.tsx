import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { Undisturbed } from '../../../platform/screen/onReturn';
import { useAssociatedDeals } from '../../common/deals/associatedDeals';
import { ALL, branchOf } from '../../common/deals/record';
import { redemptionDetailsOf } from '../../common/deals/redemption';
import { stepBack } from '../../kit/BackButton';
import { FullScreenLoader, LoadingCard } from '../../kit/Loader';
import { LocationEnabler } from '../../kit/LocationEnabler';
import { Metrics } from '../../kit/metrics';
import { NoResult } from '../../kit/NoResult';
import { Screen } from '../../kit/Screen';
import { useDeviceLocation } from '../../shell/deviceLocation';
import { useCurrentLocation } from '../../shell/location';
import { startAtHome } from '../../shell/navigation/firstRoute';
import { goTo, type ScreenProps } from '../../shell/navigation/types';
import { useDealRedemption } from '../dealRedemption';
import { BillAmountInput } from './BillAmountInput';
import { BranchSelectionModal, DealSelectionModal } from './ChoiceModal';
import { CodeEntryView } from './CodeEntryView';
import { DealBody } from './DealBody';
import { advance, canChangeType, type DealRedemptionParams, type RedemptionFlowState, startFlow } from './flow';
import { messages } from './messages';
import { QrCodeScanner } from './QrCodeScanner';
import { SuccessView } from './SuccessView';
import { createScanGate } from './scanGate';
import { UnconfirmedNotice } from './UnconfirmedNotice';

type Props = ScreenProps<DealRedemptionParams>;

/** Takes a customer at a branch through the redemption of a deal. Every deal begins a flow of its own. */
export function DealRedemptionScreen(props: Props) {
  const { dealId, entityId } = props.route.params ?? {};
  return <Redemption key={`${dealId}|${entityId}`} {...props} />;
}

function Redemption(props: Props) {
  const { dealId, entityId } = props.route.params ?? {};
  // The deal whose outcome shows here: the route's, until the customer redeems another one.
  const [sentDealId, setSentDealId] = useState(dealId);
  // After Back the screen stays for a moment. It no longer counts as in front then: the outcome of a redemption that
  // ends now would be lost with the screen.
  const redemption = useDealRedemption({ dealId: sentDealId, targetEntityId: entityId }, useIsFocused());
  const isIdle = !redemption.processing && !redemption.isUnconfirmed && !redemption.success;
  return (
    // Once a redemption is sent, the deal isn't loaded anew: new terms wouldn't apply to that redemption.
    <Undisturbed value={!isIdle}>
      <Flow {...props} redemption={redemption} isIdle={isIdle} onSend={setSentDealId} />
    </Undisturbed>
  );
}

type FlowProps = Props & {
  redemption: ReturnType<typeof useDealRedemption>;
  /** No redemption was sent, or the last one was refused. */
  isIdle: boolean;
  onSend: (dealId: DealRedemptionParams['dealId'] | undefined) => void;
};

function Flow({ navigation, route: { params = {} }, redemption, isIdle, onSend }: FlowProps) {
  const { entityId, entityName, associationTypeId } = params;
  const currentLocation = useCurrentLocation();
  const [flow, setFlow] = useState(() => startFlow(params));
  const [attempt, setAttempt] = useState(0);
  const restart = () => {
    setFlow(startFlow(params));
    setAttempt(attempt + 1);
  };
  const [gate] = useState(createScanGate);

  const query = { entityId, entityName, branchId: params.branchId, associationTypeId };
  const deals = useAssociatedDeals({ ...query, detailId: flow.dealId });
  const deal = flow.dealId ? deals.detailItem : undefined;
  const onlyBranch = deal && branchOf(deal) !== ALL ? branchOf(deal) : undefined;
  const isPlaceKnown = Boolean(onlyBranch ?? (flow.branchId && flow.branchId !== ALL));
  const device = useDeviceLocation({ active: !isPlaceKnown && (!flow.dealId || Boolean(deal)) });

  const answer = (given: Partial<RedemptionFlowState>) => {
    const dealId = given.dealId ?? flow.dealId;
    const chosen = deal ?? deals.data.find(({ originalDealId }) => originalDealId === dealId);
    // A link may name no deal, or not say how it is redeemed.
    const { getBillAmount = false } =
      params.getBillAmount === undefined ? redemptionDetailsOf(undefined, chosen) : flow;
    const next = advance(flow, { ...given, getBillAmount });
    if (next.stage !== 'send') return setFlow(next);
    const { pin, amount, branchId } = next;
    const location = { ...currentLocation, ...device.data };
    const sourceEntityId = params.sourceEntityId ?? chosen?.sourceEntityId;
    onSend(dealId);
    const about = { dealTitle: chosen?.title, entityName: chosen?.targetEntityName };
    redemption.verify({ pin, amount, dealId, sourceEntityId, branchId, associationTypeId, location, ...about });
    restart(); // the screen then shows the outcome, or an empty form after a refusal
  };
  const leave = () => startAtHome(navigation);

  const codeView = {
    error: redemption.error,
    hideManualLabel: !canChangeType({ ...params, dealId: flow.dealId }),
    onCodeInput: ({ code }: { code: unknown }) => answer({ pin: code, ...(onlyBranch && { branchId: onlyBranch }) }),
    onTypeChange: (type: string) => {
      gate.forget();
      setFlow({ ...flow, type });
    },
  };
  const hasScanner = flow.type === 'qr';

  /** What is asked for now, once it is known what and where the customer redeems. */
  const stage = (): ReactNode => {
    if (!isPlaceKnown && deal && !Object.keys(deal.targetBranches).length) {
      const values = { city: currentLocation.city };
      return (
        <NoResult
          isPage
          message={{ ...messages.noBranch, values }}
          actionLabel={messages.back}
          actionPress={() => stepBack(navigation)}
        />
      );
    }
    if (!isPlaceKnown && !device.isEnabled)
      return <LocationEnabler {...device} onBackPress={() => stepBack(navigation)} />;
    if (!isPlaceKnown && device.fetching) return <LoadingCard />;
    if (flow.stage === 'amount')
      return <BillAmountInput deal={deal} value={flow.amount} onValueInput={(amount) => answer({ amount })} />;
    // The page for the code stays as it is behind the lists of deals and branches. A new attempt begins with an empty
    // one.
    return hasScanner ? (
      <QrCodeScanner key={attempt} {...codeView} gate={gate} />
    ) : (
      <CodeEntryView key={attempt} {...codeView} deal={deal} />
    );
  };

  const body = (): ReactNode => {
    if (redemption.processing) return <FullScreenLoader />;
    if (redemption.isUnconfirmed) return <UnconfirmedNotice onPress={() => goTo(navigation, 'userRedemptions')} />;
    if (redemption.data) return <SuccessView redemptionDetail={redemption.data} onBackPress={leave} />;
    if (entityId && !flow.dealId) return stage();
    return (
      <DealBody entityId={entityId} deals={deals}>
        {stage}
      </DealBody>
    );
  };

  const branches = Object.entries(deal?.targetBranches ?? {}).map(([branchId, branchName]) => ({
    branchId,
    branchName,
  }));
  const isScanning = isIdle && hasScanner && flow.stage !== 'amount' && Boolean(deal || !flow.dealId);
  return (
    <>
      <Screen
        testID="dealRedemptionScreen"
        navigation={navigation}
        title={messages.header}
        onBackPress={redemption.success ? leave : undefined}
        useScroll={!isScanning && !redemption.processing}
        contentContainerStyle={isScanning && styles.flush}
      >
        {body()}
      </Screen>
      <DealSelectionModal
        visible={isIdle && flow.stage === 'deal'}
        query={query}
        onSelect={({ originalDealId: dealId }) => answer({ dealId })}
        onRequestClose={restart}
      />
      <BranchSelectionModal
        visible={isIdle && flow.stage === 'branch' && branches.length > 0}
        data={branches}
        onSelect={({ branchId }) => answer({ branchId })}
        onRequestClose={restart}
        onSkip={restart}
      />
    </>
  );
}

const styles = { flush: { paddingTop: Metrics.headerHeight, paddingBottom: 0 } };
