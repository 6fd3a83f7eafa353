import type { Endpoints } from '../server/api';

export const reviews: Endpoints = (api) => {
  api.get('/v1/review-configs', ({ workspace }) => [...workspace.reviewConfigs.values()]);
};
