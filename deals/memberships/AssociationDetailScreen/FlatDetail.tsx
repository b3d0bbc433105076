/*
 * Draws a card programme as one scrolling page: picture, texts and benefits, with the button for
 * deals in a fixed footer. A section whose content is empty is left out together with its heading.
 * The benefits load page by page, and the customer asks for each further page with a button.
 */
import { AmenityItem } from '../../common/amenities/AmenityItem';
import { CardPicture } from '../../common/cards/CardPicture';
import { Button } from '../../kit/Button';
import { ButtonBar } from '../../kit/ButtonBar';
import { Loader } from '../../kit/Loader';
import { LoadFailure } from '../../kit/LoadFailure';
import { Metrics } from '../../kit/metrics';
import { NoResult } from '../../kit/NoResult';
import { Screen } from '../../kit/Screen';
import { Text, textSize } from '../../kit/Text';
import { themed } from '../../kit/theme';
import { WidgetSectionDefault } from '../../kit/WidgetSection';
import { DealsButton, type DetailProps, FOOT, messages, titleOf, useFeatures } from './detail';

/** Everything about a card, one below the other. */
export function FlatDetail({ navigation, association, entityId, entityName }: DetailProps) {
  const styles = useStyles();
  const { image, description, additionalInfo, amenityCount } = association;
  // The sections use a ternary with null, not &&: an amenityCount of 0 would otherwise be handed
  // to React Native as a child, and a bare number outside a Text is an error.
  return (
    <Screen
      testID="associationDetailScreen"
      navigation={navigation}
      title={titleOf(association)}
      contentContainerStyle={styles.content}
      footer={
        <ButtonBar>
          <DealsButton navigation={navigation} association={association} />
        </ButtonBar>
      }
    >
      <CardPicture image={image} />
      {description ? (
        <WidgetSectionDefault heading={messages.detailsHeading}>
          <Text style={styles.text}>{description}</Text>
        </WidgetSectionDefault>
      ) : null}
      {additionalInfo ? (
        <WidgetSectionDefault heading={messages.additionalInfoHeading}>
          <Text style={styles.text}>{additionalInfo}</Text>
        </WidgetSectionDefault>
      ) : null}
      {amenityCount ? (
        <WidgetSectionDefault heading={messages.amenitiesHeading}>
          <Features association={association} entityId={entityId} entityName={entityName} />
        </WidgetSectionDefault>
      ) : null}
    </Screen>
  );
}

/**
 * A component of its own, so that useFeatures runs only when the record counts at least one
 * amenity.
 */
function Features({ association, entityId, entityName }: Omit<DetailProps, 'navigation'>) {
  const styles = useStyles();
  const { data, fetching, error, hasMore, fetchMore, retry } = useFeatures(association, entityId, entityName);
  // The order of the cases matters. While a page is fetched, neither the retry nor the button for
  // more is there to be pressed, and an error hides the button for more until the retry. Rows in
  // data stay above whichever case holds. The message for no amenities comes last, when nothing is
  // pending, failed or left to fetch.
  return (
    <>
      {data.map((amenity) => (
        <AmenityItem key={amenity.key} amenity={amenity} />
      ))}
      {fetching ? (
        <Loader />
      ) : error ? (
        <LoadFailure message={messages.amenitiesFailed} onRetry={retry} />
      ) : hasMore ? (
        <Button label={messages.seeMore} onPress={fetchMore} buttonStyle={styles.more} />
      ) : (
        !data.length && <NoResult message={messages.noAmenities} />
      )}
    </>
  );
}

/**
 * The bottom padding adds the height of the footer, FOOT, so that the last row can be scrolled
 * clear of the buttons.
 */
const useStyles = themed((colors) => ({
  content: { paddingBottom: FOOT + Metrics.bottomSpacing },
  text: { marginHorizontal: Metrics.space2x, fontSize: textSize.text, lineHeight: 24, color: colors.textBlack },
  more: { alignSelf: 'center', marginVertical: Metrics.space2x, paddingHorizontal: Metrics.space4x },
}));
