import { useState } from 'react';
import type { UserPolicy } from '../policies/userPolicies';

/**
 * The policies chosen for a request, in the order in which they were chosen. It starts with the one that a page was
 * opened for; an only policy needs no choosing. What isn't among the customer's policies, such as one of the other
 * family, doesn't count.
 */
export function usePolicyNumbers(policies: UserPolicy[], first?: string | number, { single = false } = {}) {
  const [chosen, setChosen] = useState(first ? [String(first)] : []);
  const numbers = policies.map(({ policyNumber }) => String(policyNumber));
  const [seen, setSeen] = useState<UserPolicy[]>();
  if (policies !== seen) {
    setSeen(policies);
    if (numbers.length === 1) setChosen(numbers);
  }
  const select = (number: string) => {
    if (chosen.includes(number)) setChosen(chosen.filter((one) => one !== number));
    else setChosen(single ? [number] : [...chosen, number]);
  };
  return [chosen.filter((number) => numbers.includes(number)), select] as const;
}
