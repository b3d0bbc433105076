/**
 * A fixed catalogue of the reports on offer, each carrying the form to be filled in for it. A
 * `Report` holds its own list of `Field` entries, so a new report needs data only, and an empty
 * list means that nothing has to be asked. The one computed part is the choice of tax years, built
 * from the clock before the catalogue refers to it.
 */
interface Field {
  key: string;
  title: string;
  type: 'text' | 'select' | 'calendar';
  isRequired?: boolean;
  mask?: string;
  keyboardType?: string;
  inputProps?: object;
  /**
   * The choices of a `select`; the entries below leave it out for other types.
   */
  data?: { id: string; label: string }[];
  minDate?: string;
}

export interface Report {
  id: number;
  code: string;
  title: string;
  image?: string;
  /** Only for members of the card programme. */
  members?: boolean;
  fields: Field[];
}

const thisYear = new Date().getFullYear();
/**
 * Newest first, named by the closing year: in 2031 the first is id "2030", label "2029-2030", and
 * the last "2028". Worked out once at load, so a process that runs past New Year keeps its old
 * list.
 */
const years = [1, 2, 3].map((back) => ({
  id: String(thisYear - back),
  label: `${thisYear - back - 1}-${thisYear - back}`,
}));

export const reports: Report[] = [
  {
    id: 1,
    code: 'PREMIUM_STATEMENT',
    title: 'Premium Statement',
    image: 'paymentDetails',
    fields: [
      { key: 'from', title: 'From', type: 'calendar', isRequired: true, minDate: '2010-01-01' },
      { key: 'till', title: 'Until', type: 'calendar' },
    ],
  },
  {
    id: 2,
    code: 'TAX_CERTIFICATE',
    title: 'Tax Certificate',
    image: 'taxCertificate',
    fields: [{ key: 'taxYear', title: 'Tax Year', type: 'select', isRequired: true, data: years }],
  },
  {
    id: 3,
    code: 'COVER_LETTER',
    title: 'Confirmation of Cover for a Bank, a Landlord or an Embassy',
    image: 'renewalConfirmationLetters',
    fields: [
      { key: 'addressee', title: 'Addressed To', type: 'text', isRequired: true, inputProps: { maxLength: 60 } },
      { key: 'cnic', title: 'CNIC to Be Named', type: 'text', mask: '99999-9999999-9', keyboardType: 'numeric' },
      {
        key: 'purpose',
        title: 'Purpose',
        type: 'select',
        data: [
          { id: 'loan', label: 'Loan' },
          { id: 'visa', label: 'Visa' },
        ],
      },
    ],
  },
  { id: 4, code: 'FUND_STATEMENT', title: 'Fund Statement', fields: [] },
  { id: 5, code: 'CARD_SUMMARY', title: 'Card Programme Summary', image: 'cards', members: true, fields: [] },
];
