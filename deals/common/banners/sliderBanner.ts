import { number, record, text } from '../../../platform/read';

export type SliderBanner = {
  image: string;
  /** The place that it promotes. */
  entityId?: number;
  entityName?: string;
  /** It leads there. */
  isClickable: boolean;
};

export function readBanner(value: unknown): SliderBanner | undefined {
  const row = record(value);
  const image = text(row.image);
  if (!image) return;
  const isClickable = row.isClickable === true;
  return { image, entityId: number(row.entityId), entityName: text(row.entityName), isClickable };
}
