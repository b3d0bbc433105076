/*
 * Turns the applicant, the journey and the chosen plan into the one flat record that is submitted
 * as a loan application. The plan's figures are copied, not computed again, while carOf adds the
 * fields of a new or a used car, depending on the journey's carVariantId. Nothing is sent from
 * here: useSubmit takes the result, and its type follows from what createApplication returns.
 */
import type { CarVariantRecord } from '../catalogue';
import type { UserFinancialState } from '../financialState';
import type { LoanCalculations } from '../loan/calculations';

/** Who applies: a customer of the host, or what was typed. */
export type Applicant = {
  id?: string | number;
  name?: string;
  email?: string;
  contactNumber?: string | number;
  cnic?: string;
};

type Params = {
  applicant: Applicant;
  journey: UserFinancialState;
  plan: LoanCalculations;
  variant?: CarVariantRecord;
  /** The name of the car's colour. */
  color?: string;
  city?: string;
  branch?: string;
};

/**
 * A journey without a carVariantId counts as one for a used car. Its year was typed as text:
 * '2015' gives 2015, while a missing or unreadable text gives NaN, which `|| undefined` turns into
 * a missing field.
 */
function carOf({ journey, variant, color }: Params) {
  if (!journey.carVariantId)
    return {
      carCompleteName: journey.carName,
      isNewCar: 0,
      carType: 'OLD',
      carYearOfManufacture: Number.parseInt(journey.carYearOfManufacture ?? '', 10) || undefined,
    };
  // The variant may be missing; the id is then still sent, but the names and details are
  // undefined. The year is the current one by the device's clock.
  return {
    isNewCar: 1,
    carType: 'NEW',
    carVariantId: journey.carVariantId,
    carManufacturer: variant?.manufacturerName,
    carModel: variant?.carName,
    carVariant: variant?.name,
    carCompleteName: variant?.completeName,
    carYearOfManufacture: new Date().getFullYear(),
    carTransmission: variant?.transmissionType,
    carEngineSize: variant?.engineDisplacement,
    carColor: color,
  };
}

/** What the bank gets: the very figures that were shown. */
export function createApplication(params: Params) {
  // A contact number held as text has its leading 0 replaced, so '0300' becomes '+92300'; a number
  // is passed on as it is. An empty cnic gives way to the id, 'SELF_EMPLOYED' is cut to 'SELF',
  // and a tenure that is missing or 0 goes out as -1.
  const { applicant, journey, plan, city, branch } = params;
  const { name, email, contactNumber, cnic, id } = applicant;
  return {
    userName: name,
    userEmail: email,
    userContactNo: typeof contactNumber === 'string' ? contactNumber.replace(/^0/, '+92') : contactNumber,
    userIdentifier: cnic || id,
    userEmploymentType: journey.employmentType?.split('_')[0],
    userMonthlyIncome: journey.monthlyIncome,
    userExistingLoanAmount: journey.existingLoanAmount,
    userCreditCardLimit: journey.creditCardLimit,
    ...carOf(params),
    carPrice: plan.carPrice ?? 0,
    tenure: journey.tenure || -1,
    calculatorId: plan.calculatorId,
    calculatorName: plan.calculatorName,
    customerDeposit: plan.customerDeposit,
    monthlyInstallment: plan.monthlyInstalment,
    insurerName: journey.insuranceName,
    insuranceRate: journey.insuranceRate,
    city,
    branch,
  };
}

/**
 * Derived from the function, so a field that is added or renamed above also changes what useSubmit
 * accepts.
 */
export type LoanApplication = ReturnType<typeof createApplication>;
