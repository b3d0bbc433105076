import type { LoanCalculations } from '../loan/calculations';
import { createApplication } from './loanApplication';

const plan = { carPrice: 900_000, customerDeposit: 500_000, monthlyInstalment: 30_000 } as LoanCalculations;
const variant = { id: 31, isDefault: true, completeName: 'Orvane Lume 1.2', manufacturerName: 'Orvane' };

test('a used car is told as it was described, a new one as the catalogue has it', () => {
  const told = { carName: 'Old Horse', carYearOfManufacture: '2024' };
  const used = createApplication({ applicant: {}, journey: { ...told, employmentType: 'SELF_EMPLOYED' }, plan });
  expect(used).toMatchObject({ isNewCar: 0, carCompleteName: 'Old Horse', carYearOfManufacture: 2024, tenure: -1 });
  expect(used).toMatchObject({ userEmploymentType: 'SELF', customerDeposit: 500_000, monthlyInstallment: 30_000 });
  expect(used).not.toHaveProperty('carManufacturer');
  expect(createApplication({ applicant: {}, journey: { ...told, carVariantId: 31 }, plan, variant })).toMatchObject({
    isNewCar: 1,
    carCompleteName: 'Orvane Lume 1.2',
    carYearOfManufacture: new Date().getFullYear(),
  });
});

test.each([
  [{ id: 'u1', cnic: '4210112345671', contactNumber: '03001234567' }, '4210112345671', '+923001234567'],
  [{ id: 'u1', cnic: '', contactNumber: '+4930123' }, 'u1', '+4930123'],
])('of %j the bank knows %s and %s', (applicant, userIdentifier, userContactNo) =>
  expect(createApplication({ applicant, journey: {}, plan })).toMatchObject({ userIdentifier, userContactNo }),
);
