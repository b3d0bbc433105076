/*
 * Offers up to three ways into a car's media: tiles for the interior and exterior 360 views and a
 * strip of gallery photos. What appears depends on which keys the media set holds, so a car
 * without media renders an empty fragment. The widget keeps no state and opens nothing by itself;
 * a press goes to the matching callback, and a gallery press also carries the index of the photo.
 */
import { messagesOf } from '../../../platform/messages';
import { PhotoWidget } from '../../common/photos/PhotoWidget';
import { Appear } from '../../kit/Appear';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Image } from '../../kit/Image';
import { Metrics } from '../../kit/metrics';
import { textSize } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';
import { WidgetSection } from '../../kit/WidgetSection';
import type { CarRichContentSet } from '../catalogue';

const messages = messagesOf('carFinance.screens.CarDetailScreen', {
  galleryHeading: 'Gallery',
  interiorLabel: 'Interior 360',
  exteriorLabel: 'Exterior 360',
});

type Props = {
  media: CarRichContentSet;
  onGalleryPress: (index: number) => void;
  onInteriorPress: () => void;
  onExteriorPress: () => void;
};

/** The ways to see more of a car: all around, from inside, in pictures. */
export function CarMediaWidget({ media, onGalleryPress, onInteriorPress, onExteriorPress }: Props) {
  const styles = useStyles();
  // A kind the car lacks leaves undefined here, which the filter drops before the tiles
  // destructure their entry. The test is for undefined alone, so a null would pass the filter and
  // break that destructuring. With PANORAMA but no '360' the list has one entry, and that tile
  // fills the row.
  const views = [
    media.PANORAMA && { label: messages.interiorLabel, picture: 'carInteriorIcon', onPress: onInteriorPress },
    media['360'] && { label: messages.exteriorLabel, picture: 'carExteriorIcon', onPress: onExteriorPress },
  ].filter((view) => view !== undefined);
  return (
    <>
      {views.length > 0 && (
        <Appear from="right" duration={500} delay={250} style={styles.views}>
          {views.map(({ label, picture, onPress }) => (
            <Touchable key={label.id} onPress={onPress} style={styles.view}>
              <Image title={picture} style={styles.icon} />
              <FormattedMessage {...label} style={styles.label} />
            </Touchable>
          ))}
        </Appear>
      )}
      {media.GALLERY && (
        <WidgetSection heading={messages.galleryHeading}>
          <PhotoWidget
            data={media.GALLERY.map(({ pathUrl }) => pathUrl)}
            limit={10}
            onPress={(_, index) => onGalleryPress(index)}
          />
        </WidgetSection>
      )}
    </>
  );
}

/**
 * The tiles share the row's width through flex: 1, so one or two of them fit without a width being
 * worked out.
 */
const useStyles = themed((colors) => ({
  views: { flexDirection: 'row', gap: Metrics.space2x, margin: Metrics.space2x },
  view: {
    flex: 1,
    height: 120,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Metrics.space2x,
    borderRadius: Metrics.radius5x,
    backgroundColor: colors.translucentBlack,
  },
  icon: { width: 36, height: 36 },
  label: { fontSize: textSize.text, textAlign: 'center', color: colors.white },
}));
