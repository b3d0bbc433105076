type Row = Record<string, unknown>;
const isRow = (value: unknown): value is Row => typeof value === 'object' && value !== null;

function read(row: unknown, path: string): unknown {
  return path.split('.').reduce<unknown>((level, name) => (isRow(level) ? level[name] : undefined), row);
}

function write(row: Row, path: string, value: unknown) {
  const names = path.split('.');
  const last = names.pop() as string;
  let level = row;
  for (const name of names) {
    if (!Object.hasOwn(level, name) || !isRow(level[name])) level[name] = {};
    level = level[name] as Row;
  }
  level[last] = value;
}

/**
 * Renames the fields of a server's record; keys and targets may be dotted paths. A number 0 under a renamed field
 * becomes the text "0".
 */
export function transformResponse<T = Row>(
  record: unknown,
  keyMap: Record<string, string>,
  walkMap = false,
  mappedOnly = false,
): T {
  const result: Row = {};
  for (const key of Object.keys(walkMap ? keyMap : ((record ?? {}) as Row))) {
    const value = read(record, key);
    const target = Object.hasOwn(keyMap, key) ? keyMap[key] : undefined;
    if (!target && !mappedOnly) write(result, key, value);
    else if (Array.isArray(value))
      write(
        result,
        key,
        value.map((element) => (isRow(element) ? transformResponse(element, keyMap) : element)),
      );
    else if (target) write(result, target, value === 0 ? '0' : value);
  }
  return result as T;
}
