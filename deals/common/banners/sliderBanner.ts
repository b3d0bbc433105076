import { number, record, text } from '../../../platform/read';
import { eachOnce, rowsOf } from '../../shell/answers';

export type SliderBanner = {
  image: string;
  /** The place that it promotes. */
  entityId?: number;
  entityName?: string;
  /** Whether the banner, once it fills the screen, leads to that place. */
  isClickable: boolean;
};

function readBanner(value: unknown): SliderBanner | undefined {
  const row = record(value);
  const image = text(row.image);
  if (!image) return;
  const isClickable = row.isClickable === true;
  return { image, entityId: number(row.entityId), entityName: text(row.entityName), isClickable };
}

export const bannerKey = ({ entityId, image }: SliderBanner) => `${entityId} ${image}`;

export const readBanners = (rows: unknown): SliderBanner[] => eachOnce(rowsOf(rows, readBanner), bannerKey);
