/** What the vouchers' codes read. */
export const codes = { valid: 'KITE-2040', taken: 'KITE-1999', unknown: 'LOST-0000' };

/**
 * Counts in days of 24 hours from the moment of the call and writes UTC: -4 is four days ago, 26
 * lies ahead.
 */
const day = (offset: number) => new Date(Date.now() + offset * 86_400_000).toISOString();

/**
 * A function and not a constant, so the dates move with the clock: each campaign has begun and has
 * not ended whenever the list is asked for. The entries differ in their fields; one has no title,
 * and only one brings a voucher code.
 */
export const campaigns = () => [
  {
    campaignId: 41,
    name: 'Cinema Night',
    startDate: day(-4),
    endDate: day(26),
    metaData: {
      title: 'A night at the cinema',
      description: 'Two tickets for a voucher from our branches.',
      actionLabel: 'Scan your voucher',
      type: 'primary',
      backgroundColor: '#f3eff9',
      backgroundColorDark: '#e4dcf1',
      foregroundColor: '#33205c',
      icon: '/brisko/media/photo-5001-5.svg',
    },
  },
  {
    campaignId: 42,
    name: 'Welcome Voucher',
    startDate: day(-30),
    endDate: day(60),
    voucherCode: 'WELCOME-7741',
    redemptionId: 9042,
    metaData: { title: 'Welcome to the club', type: 'primary', actionLabel: 'Scan your voucher' },
  },
  {
    campaignId: 43,
    name: 'Tea for Two',
    startDate: day(-1),
    endDate: day(13),
    metaData: {
      description: 'Scan the code on your bill and the next round is ours.',
      actionLabel: 'Redeem',
      type: 'primary',
    },
  },
];
