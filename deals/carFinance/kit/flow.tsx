import { createContext, type ReactNode, useContext, useState } from 'react';
import type { RouteParams } from '../../../platform/routeTable';

const FlowContext = createContext<RouteParams>({});

/** Gives all steps of a flow the parameters that the flow was opened with, beside their own. */
export function FlowProvider({ route, children }: { route: { params?: RouteParams }; children: ReactNode }) {
  const [params] = useState(route.params ?? {});
  return <FlowContext value={params}>{children}</FlowContext>;
}

export const useFlowContext = <Params extends object>() => useContext(FlowContext) as Partial<Params>;
