import { useState } from 'react';
import { CustomerSupportLink } from '../../common/deals/CustomerSupportLink';
import { showCustomerSupportLink } from '../../shell/features';

/** The way to those who help, unless the configuration took it away by the time it was first shown. */
export function CustomerSupportLinkLoader() {
  const [isShown] = useState(showCustomerSupportLink);
  return isShown ? <CustomerSupportLink /> : null;
}
