import { number, type Reader, record } from '../../../platform/read';
import { eachOnce, pageRows, rowsOf } from '../../shell/answers';
import { post } from '../../shell/domain';
import { rewardsRequest } from '../../shell/rewardsRequest';

// Both services read plain keys, and put what they answer under "data".

/** Asks the service behind what is paid with points. */
export async function askRewards(url: string, body: object = {}): Promise<unknown> {
  return record(await rewardsRequest({ url, method: 'POST', body, parseError: true })).data;
}

/** Asks the service behind what is paid in instalments. */
export async function askInstalments(path: string, body: object = {}): Promise<unknown> {
  const options = { shouldTransformBody: false, parseError: true };
  return record(await post(`installment-api/v1/${path}`, body, options)).data;
}

/** A page of products, and how many there are in all. */
export function readPage<T>(data: unknown, read: Reader<T>) {
  const { products, total } = record(data);
  return { rows: pageRows(products, read), total: number(total) };
}

/** The products of an answer that has no further pages. */
export const readProducts = <T extends { id: number | string }>(data: unknown, read: Reader<T>): T[] =>
  eachOnce(rowsOf(record(data).products, read), ({ id }) => id);
