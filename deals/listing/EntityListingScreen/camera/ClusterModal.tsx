/*
 * Lists the places of one spot in a sheet, so that a single one can be picked from them. The
 * caller holds both `cluster` and `visible`, and nothing is kept here.
 */
import type { EntityRecord } from '../../../common/entities/record';
import { DiscountValue } from '../../../common/tags/DiscountValue';
import { BottomSheetModal } from '../../../kit/BottomSheetModal';
import { ItemScroller } from '../../../kit/ItemScroller';
import { messages } from './messages';

type Props = {
  visible: boolean;
  onRequestClose: () => void;
  /** The places that stand in one spot. */
  cluster: EntityRecord[];
  navigate: (place: EntityRecord) => void;
};

export function ClusterModal({ visible, onRequestClose, cluster, navigate }: Props) {
  return (
    <BottomSheetModal
      animationType="slide"
      visible={visible}
      onRequestClose={onRequestClose}
      heading={messages.clusterModalHeading}
    >
      <ItemScroller
        showLoader={false}
        data={cluster.map((place) => ({
          key: place.entityId,
          image: place.logo,
          title: place.name,
          badge: place.maxDiscount ? <DiscountValue showIcon entity={place} /> : null,
          onPress: () => {
            // Navigation starts first, then the caller is asked to hide the sheet, which stays
            // open until `visible` turns false.
            navigate(place);
            onRequestClose();
          },
        }))}
      />
    </BottomSheetModal>
  );
}
