import { TYPE_CAR_FINANCE } from '../shell/initialProps';
import { StandaloneStack } from '../shell/navigation/StandaloneStack';
import { carFinanceRoutes } from './routes';

/** The screens of car finance, beginning with the one that the configuration names. */
export const CarFinanceNavigator = () => <StandaloneStack type={TYPE_CAR_FINANCE} routes={carFinanceRoutes} />;
