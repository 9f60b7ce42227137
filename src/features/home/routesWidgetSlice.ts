import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { isSameId } from '@/model/build';
import type { RootState } from '@/store/state';

type RouteId = string | number;

export interface RoutesWidgetState {
  readonly pinnedRoutes: readonly RouteId[];
}

export const isRoutePinned = (pinned: readonly RouteId[], id: RouteId) =>
  pinned.some((one) => isSameId(one, id));

const initialState: RoutesWidgetState = { pinnedRoutes: [] };

export const routesWidgetSlice = createSlice({
  name: 'routes-widgets',
  initialState,
  reducers: {
    toggleRouteAction: ({ pinnedRoutes }, { payload }: PayloadAction<{ routeId: RouteId }>) => ({
      pinnedRoutes: isRoutePinned(pinnedRoutes, payload.routeId)
        ? pinnedRoutes.filter((routeId) => !isSameId(routeId, payload.routeId))
        : [...pinnedRoutes, payload.routeId],
    }),
    setStateAction: (state, { payload }: PayloadAction<Partial<RoutesWidgetState>>) => ({
      pinnedRoutes: payload.pinnedRoutes ?? state.pinnedRoutes,
    }),
  },
});

export const { toggleRouteAction, setStateAction } = routesWidgetSlice.actions;

export const toggleRoute = (routeId: RouteId) => toggleRouteAction({ routeId });
export const setRoutesState = (state: Partial<RoutesWidgetState>) => setStateAction(state);

export const getRoutesWidgetPinnedRoutes = (state: RootState) => state.routesWidget.pinnedRoutes;
