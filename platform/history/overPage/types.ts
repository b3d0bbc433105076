import type { NavigationAction, NavigationContainerRef, Router, StackNavigationState } from '@react-navigation/native';
import type { RouteParams } from '../../routeTable';

type Pages = Record<string, RouteParams | undefined>;
type State = StackNavigationState<Pages>;

/**
 * Something begins to cover the page in front, such as a dialog or a menu. The function that comes back ends it. The
 * browser's Back then asks the back-key handlers, and the page stays.
 */
export type CoverPage = () => () => void;

/** Lets a stack know of what covers its pages. */
export type CoveredStack = {
  follow: (navigator: NavigationContainerRef<Pages>) => void;
  router?: <A extends NavigationAction>(original: Router<State, A>) => Pick<Router<State, A>, 'getStateForAction'>;
};
