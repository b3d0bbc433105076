import { createContext, type ReactNode, useContext, useState } from 'react';
import type { RouteParams } from '../../../platform/routeTable';

const FlowContext = createContext<RouteParams>({});

/** Keeps what a flow was entered with for all its steps, whatever they are opened with themselves. */
export function FlowProvider({ route, children }: { route: { params?: RouteParams }; children: ReactNode }) {
  const [params] = useState(route.params ?? {});
  return <FlowContext value={params}>{children}</FlowContext>;
}

export const useFlowContext = <Params extends object>() => useContext(FlowContext) as Partial<Params>;
