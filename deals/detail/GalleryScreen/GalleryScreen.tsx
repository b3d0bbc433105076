/*
 * Shows pictures on a black screen, either slides handed over in the route or the pictures of a
 * place that it loads itself. Slides in the params win; only without them is the place fetched and
 * one of its picture fields chosen by type. Both ways end in the same frame and the same slider,
 * which is held back until the screen has settled. The place's way can also offer a call, and it
 * covers loading, failure and having no pictures.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { list, number, record, text } from '../../../platform/read';
import { EntityCall } from '../../common/entities/EntityCall';
import { useEntity } from '../../common/entities/entity';
import { listed } from '../../common/entities/record';
import { ImageSlider, type SlideItem } from '../../common/photos/ImageSlider';
import { Button } from '../../kit/Button';
import type { LabelText } from '../../kit/Label';
import { Loader } from '../../kit/Loader';
import { failures, LoadFailure } from '../../kit/LoadFailure';
import { NoResult } from '../../kit/NoResult';
import { themed } from '../../kit/theme';
import { goTo, type ScreenProps } from '../../shell/navigation/types';
import { entityHasNumber } from '../../shell/utils';
import { DarkScreen } from './DarkScreen';

const messages = messagesOf('app.screens.GalleryScreen', {
  callNow: 'Call Now',
  heading: '{name}',
  noPictures: 'There are no pictures to show.',
});

/**
 * Both the type of the param and the check at run time come from this list.
 */
const fields = ['gallery', 'menu', 'cover'] as const;

export type GalleryParams = {
  /** What to show; without any, the pictures of a place. */
  data: SlideItem[];
  initialIndex: number;
  title: LabelText;
  /** Tells the screen that a slide opens where the customer came from. */
  launcher: string;
  /** Which pictures of the place. */
  type: (typeof fields)[number];
  entityId: number | string;
  entityName: string;
  /** Offers to call the place. */
  showCall: boolean;
  source: string;
};

type Props = ScreenProps<GalleryParams>;

/**
 * Reads one slide from untyped params. The other fields are kept as they are, but a slide without
 * an address gives undefined, as there would be nothing to show.
 */
const readSlide = (value: unknown): SlideItem | undefined => {
  const { image, ...slide } = record(value);
  const address = text(image);
  return address ? { ...slide, image: address } : undefined;
};

/** Pictures on the whole screen. */
export function GalleryScreen({ navigation, route }: Props) {
  const { title = '', launcher, initialIndex, ...params } = route.params ?? {};
  const data = list(params.data, readSlide);
  // A component of its own, so that its hooks and the loading of a place run only when no slides
  // were given.
  if (!data.length) return <PlaceGallery navigation={navigation} route={route} />;
  return (
    <Frame navigation={navigation} title={title}>
      <LateSlider
        data={data}
        initialIndex={number(initialIndex)}
        navigate={({ routeName, params: to }) => goTo(navigation, routeName as 'entityDetail', { ...to, launcher })}
      />
    </Frame>
  );
}

function PlaceGallery({ navigation, route }: Props) {
  const styles = useStyles();
  const { entityId, launcher, initialIndex, type, showCall } = route.params ?? {};
  const [isCalling, setIsCalling] = useState(false);
  const { data: place, error, reload } = useEntity({ entityId, launcher });
  // Waits only while there is an id to load and no error yet; without an id the loader would turn
  // forever, so that case goes on to the message below.
  if (!place && entityId && !error)
    return (
      <Frame navigation={navigation}>
        <View style={styles.middle}>
          <Loader />
        </View>
      </Frame>
    );
  // The param is looked up rather than trusted: a type outside the list finds nothing and so picks
  // no field of the place.
  const field = fields.find((one) => one === type);
  const pictures = listed(field && place?.[field]);
  // Covers three cases: a failed load, which can be tried again, no place, and a place without
  // pictures of this type.
  if (!place || !pictures.length)
    return (
      <DarkScreen testID="galleryScreen" title="" navigation={navigation}>
        {error ? (
          <LoadFailure message={failures.entity} onRetry={reload} />
        ) : (
          <NoResult message={messages.noPictures} />
        )}
      </DarkScreen>
    );

  const heading = { ...messages.heading, values: { name: place.name } };
  // Strictly true, because params aren't checked at run time. The Boolean matters as well: the
  // value stands before && in the markup, where a number or text would be rendered.
  const canCall = showCall === true && Boolean(entityHasNumber(place));
  // The slider moves on by itself except for a menu, which takes time to read. Button and dialog
  // depend on the same condition, so one never appears without the other.
  return (
    <Frame
      navigation={navigation}
      title={heading}
      footer={
        canCall && (
          <View pointerEvents="box-none" style={styles.footer}>
            <Button secondary icon="phone" label={messages.callNow} onPress={() => setIsCalling(true)} />
          </View>
        )
      }
    >
      <LateSlider
        data={pictures.map((image) => ({ image }))}
        initialIndex={number(initialIndex)}
        autoplay={field !== 'menu'}
      />
      {canCall && (
        <EntityCall
          visible={isCalling}
          onRequestClose={() => setIsCalling(false)}
          numbers={listed(place.contactNumber, place.nearestBranchContactNumber)}
          heading={heading}
          entityId={place.entityId}
          entityName={place.name}
        />
      )}
    </Frame>
  );
}

type FrameProps = Pick<Props, 'navigation'> & { title?: LabelText; footer?: ReactNode; children: ReactNode };

/**
 * Fills in a missing title, because the dark screen leaves out its header, and the way back with
 * it, when the title is undefined.
 */
function Frame({ title = '', ...props }: FrameProps) {
  const styles = useStyles();
  return (
    <DarkScreen
      {...props}
      testID="galleryScreen"
      dark
      useScroll={false}
      title={title}
      contentContainerStyle={styles.black}
    />
  );
}

/** Waits until the screen has come in: large pictures would make it falter. */
function LateSlider(props: Parameters<typeof ImageSlider>[0]) {
  const [isTime, setIsTime] = useState(false);
  useEffect(() => {
    // Half a second; the cleanup stops the timer if the customer leaves earlier.
    const timer = setTimeout(() => setIsTime(true), 500);
    return () => clearTimeout(timer);
  }, []);
  // The screen may be opened again from a slide's page. With other pictures the slider then begins anew.
  const subject = [props.initialIndex, ...props.data.map(({ image }) => image)].join(' ');
  // The key joins the first index and the addresses: index 2 with a.jpg and b.jpg gives "2 a.jpg
  // b.jpg". Another index or other pictures remount the slider, but not this wrapper, so the wait
  // isn't repeated.
  return isTime && <ImageSlider key={subject} {...props} />;
}

/**
 * The footer is taken out of the layout, so that the call button lies over the picture instead of
 * making it smaller.
 */
const useStyles = themed((colors) => ({
  black: { backgroundColor: colors.black },
  middle: { ...StyleSheet.absoluteFill, justifyContent: 'center' },
  footer: { position: 'absolute', right: 0, bottom: 48, left: 0, alignItems: 'center' },
}));
