/*
 * Offers other places on the page of one place. The outer component checks whether the feature is
 * switched on; the inner one loads the recommendations, takes out the place in view and hands the
 * rest to a scroller. A press gives the caller the chosen place along with the one that led to it.
 */
import { messagesOf } from '../../../platform/messages';
import { ItemScroller } from '../../kit/ItemScroller';
import { WidgetSectionDefault } from '../../kit/WidgetSection';
import { isDisabledFeature } from '../../shell/configs';
import { WidgetIds } from '../../shell/features';
import { DiscountValue } from '../tags/DiscountValue';
import { useRecommendations } from './recommendations';

const messages = messagesOf('app.components.EntityRecommendationWidget', { recommendation: 'You may also like' });

/** What the page of a recommended place is opened with. */
type Recommendation = {
  entityId: number | string;
  entityName: string;
  source: string;
  /**
   * Names the place that led there: `recommendation-12` for a recommender with the id 12.
   */
  launcher: string;
  recommenderId: number | string;
  recommenderName: string;
};

type Props = {
  /** The place in view. */
  recommenderId: number | string;
  recommenderName: string;
  onPress: (recommendation: Recommendation) => void;
};

/** Places like the one in view; it takes no room unless there are some. */
export const EntityRecommendationWidget = (props: Props) =>
  isDisabledFeature(WidgetIds.RECOMMENDATIONS) ? null : <Strip {...props} />;

/**
 * A component of its own, so that its hook doesn't run, and nothing is loaded, while the feature
 * is disabled.
 */
function Strip({ recommenderId, recommenderName, onPress }: Props) {
  const { data } = useRecommendations({ screen: 'DETAIL', entityId: recommenderId, limit: 6 });
  // Compared as text, since ids may be numbers or strings: 12 and "12" are the same place. If the
  // place is among the 6 asked for, 5 remain.
  const others = data.filter(({ id }) => String(id) !== String(recommenderId));
  // Covers a list with nothing but the place itself, so no heading stands above an empty strip.
  if (!others.length) return null;
  return (
    <WidgetSectionDefault heading={messages.recommendation}>
      <ItemScroller
        showLoader={false}
        data={others.map(({ id, name, logo, maxDiscount }) => ({
          key: id,
          image: logo,
          title: name,
          badge: maxDiscount ? <DiscountValue value={maxDiscount} showIcon /> : undefined,
          onPress: () =>
            onPress({
              entityId: id,
              entityName: name,
              source: 'RECOMMENDATION',
              launcher: `recommendation-${recommenderId}`,
              recommenderId,
              recommenderName,
            }),
        }))}
      />
    </WidgetSectionDefault>
  );
}
