/*
 * Takes a photo, reads a voucher code from it and redeems the code for one campaign. The screen
 * needs a user and a campaign id, Campaign looks the record up among the user's campaigns, and
 * Voucher runs the attempt. The result doesn't come back from redeem: it arrives as a changed
 * campaign record, which an effect turns into leaving the screen or into an error. Refs guard the
 * steps in between, because they change at once and not with the next render.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CodeCamera, type CodeCameraHandle } from '../../../platform/CodeCamera';
import { reportFault } from '../../../platform/faults';
import { messagesOf } from '../../../platform/messages';
import { number } from '../../../platform/read';
import { Image } from '../../kit/Image';
import { Metrics } from '../../kit/metrics';
import { Screen } from '../../kit/Screen';
import { themed } from '../../kit/theme';
import { getUserId } from '../../shell/initialProps';
import { startAtHome } from '../../shell/navigation/firstRoute';
import type { Navigation, ScreenProps } from '../../shell/navigation/types';
import { type CampaignRecord, useCampaigns } from '../campaigns';
import { CameraRedemptionFooter } from './CameraRedemptionFooter';

const messages = messagesOf('app.screens.CameraRedemptionScreen', { header: 'Redeem Your Voucher' });

export type CameraRedemptionParams = { campaignId: number; userId?: string };

/** Redeems the voucher of a campaign by a photo of its code. */
export function CameraRedemptionScreen({ navigation, route }: ScreenProps<CameraRedemptionParams>) {
  const userId = getUserId();
  // Params may be missing or of another kind; without a readable number the body stays empty.
  const campaignId = number(route.params?.campaignId);
  return (
    <Screen
      testID="cameraRedemptionScreen"
      navigation={navigation}
      title={messages.header}
      headerThreshold={0}
      useScroll={false}
      contentContainerStyle={styles.body}
    >
      {userId && campaignId !== undefined ? (
        <Campaign campaignId={campaignId} userId={userId} navigation={navigation} />
      ) : null}
    </Screen>
  );
}

type CampaignProps = { campaignId: number; userId: string; navigation: Navigation };

function Campaign({ campaignId, userId, navigation }: CampaignProps) {
  const { data, redeem } = useCampaigns({ userId });
  const campaign = data.find((one) => one.campaignId === campaignId);
  // After success the screen closes. If it was the first one opened, there is nothing to go back
  // to, and the home screen is started instead.
  const leave = () => {
    if (navigation.canGoBack()) navigation.goBack();
    else startAtHome(navigation);
  };
  // Nothing is drawn until the campaigns are there and one of them has this id.
  if (!campaign) return null;
  return (
    <Voucher campaign={campaign} redeem={(voucherCode) => redeem({ campaignId, voucherCode })} onRedeemed={leave} />
  );
}

type VoucherProps = { campaign: CampaignRecord; redeem: (code: string) => void; onRedeemed: () => void };

function Voucher({ campaign, redeem, onRedeemed }: VoucherProps) {
  const styles = useStyles();
  const camera = useRef<CodeCameraHandle>(null);
  // A second press can come before the render that disables the button. The ref is already true by
  // then, whereas loading would still read false.
  const isBusy = useRef(false);
  // True from the moment a code is handed to redeem until that attempt fails.
  const isSent = useRef(false);
  const isGone = useRef(false);
  const [photo, setPhoto] = useState<string>();
  const [loading, setLoading] = useState(false);
  const [error, setError] = useState<string>();
  const [hasCamera, setHasCamera] = useState(true);

  useEffect(() => {
    // Set again on each mount, as React's strict mode runs the cleanup once and mounts anew in
    // development; the flag would otherwise stay true and stop each attempt.
    isGone.current = false;
    return () => {
      isGone.current = true;
    };
  }, []);

  // Makes the next attempt possible: both guards open, and without the photo the live camera and
  // its aim are visible again. The default code serves a campaign error, which brings no code of
  // its own.
  const fail = (code = 'OTHER') => {
    isBusy.current = false;
    isSent.current = false;
    setLoading(false);
    setPhoto(undefined);
    setError(code);
  };
  const verify = async () => {
    if (isBusy.current) return;
    isBusy.current = true;
    setLoading(true);
    try {
      // If there is no camera, taken is undefined, so is the code, and the attempt ends as
      // UNMATCHED. Otherwise the photo covers the live picture while it is read.
      const taken = await camera.current?.capture();
      setPhoto(taken?.uri);
      const code = (await taken?.readCode())?.trim();
      if (isGone.current) return; // no voucher is claimed for a customer who has left
      // A code of nothing but spaces is '' after trim and counts as not found.
      if (!code) return fail('UNMATCHED');
      // Must come before redeem, so that the change which redeem brings about finds the flag set.
      isSent.current = true;
      redeem(code);
    } catch (reason) {
      reportFault(reason);
      fail('UNMATCHED');
    }
  };

  // The outcome comes as a change of the campaign. One that an earlier attempt has left there doesn't count.
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new outcome counts
  useEffect(() => {
    if (!isSent.current) return;
    // An error outweighs success, and success outweighs a status. While none of them is set, the
    // request is still open and loading goes on.
    if (campaign.error) fail();
    else if (campaign.success) onRedeemed();
    else if (campaign.status) fail(campaign.status);
  }, [campaign]);

  return (
    <View style={styles.stage}>
      <CodeCamera ref={camera} onUnavailable={() => setHasCamera(false)} style={StyleSheet.absoluteFill} />
      {photo ? <Image uri={photo} resizeMode="cover" style={StyleSheet.absoluteFill} /> : null}
      {hasCamera && !photo && (
        <View pointerEvents="none" style={styles.aim}>
          <Image title="cameraFocus" style={styles.focus} />
        </View>
      )}
      <CameraRedemptionFooter onPress={verify} loading={loading} hasCamera={hasCamera} error={error} />
    </View>
  );
}

const styles = StyleSheet.create({ body: { paddingTop: Metrics.headerHeight, paddingBottom: 0 } });

/**
 * The padding of 160 lifts the centred aim by half of that, 80, away from the footer: on a stage
 * 800 high its middle is at 320 and not at 400.
 */
const useStyles = themed((colors) => ({
  stage: { flex: 1, overflow: 'hidden', backgroundColor: colors.black },
  aim: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', paddingBottom: 160 },
  focus: { width: '64%', aspectRatio: 1, opacity: 0.9 },
}));
