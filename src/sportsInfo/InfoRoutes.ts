import type { MainRoutes } from '@/core/navigation/routes';

/** The package's screens by route, for the main stack; each loads when it is first opened. */
export const InfoRoutes = {
  professor: () => import('./experts/Professor'),
  allGods: () => import('./experts/AllGodsPage'),
  program: () => import('./scheme/ProgramPage'),
  informationDetails: () => import('./news/InformationDetailsPage'),
  mainAnchor: () => import('./anchors/MainAnchorPage'),
  moreAnchor: () => import('./anchors/MoreAnchorPage'),
  streamRoom: () => import('./anchors/StreamRoomPage'),
} satisfies Partial<Record<keyof MainRoutes, () => Promise<unknown>>>;
