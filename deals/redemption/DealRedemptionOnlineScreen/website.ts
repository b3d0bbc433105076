/** The address of the merchant's page, with the code that all customers share in its query. */
export function websiteAddress(address?: string, code?: string): string | undefined {
  if (!address || !code || !address.includes('http')) return address;
  const [, page = '', place = ''] = /^([^#]*)(.*)$/s.exec(address) ?? [];
  const joint = !page.includes('?') ? '?' : /[?&]$/.test(page) ? '' : '&';
  return `${page}${joint}onlinePromoCode=${encodeURIComponent(code)}${place}`;
}
