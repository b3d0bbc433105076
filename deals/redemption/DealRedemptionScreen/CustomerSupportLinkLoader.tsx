import { useState } from 'react';
import { CustomerSupportLink } from '../../common/deals/CustomerSupportLink';
import { showCustomerSupportLink } from '../../shell/features';

/** The link to customer support, unless the configuration has switched it off before it is first shown. */
export function CustomerSupportLinkLoader() {
  const [isShown] = useState(showCustomerSupportLink);
  return isShown ? <CustomerSupportLink /> : null;
}
