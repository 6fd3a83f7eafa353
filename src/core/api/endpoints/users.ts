/*
 * Sends the requests about users, their settings and their reports through four HTTP clients, so a
 * path has to stay with the client it is written for. The changes require a `ByActor`, while most
 * reads go out for whoever is current.
 */
import type { BugReportRequest } from '@/model/bugReport';
import type { NotificationPreferenceChange, NotificationPreferenceGroup } from '@/model/notification';
import type { CurrentUser, Member } from '@/model/people';
import { httpClient, searchHttpClient, v2tHttpClient, v4HttpClient } from '../clients';
import type { ByActor } from '../createHttpClient';

export const users = {
  /** `query`: a complete query string, or "" for all members. */
  getTeamMembers: (query: string) => httpClient.get<Member[]>(`/users?${query}`),
  // Without `by` the auth interceptor takes the actor that is current when the request passes
  // through it.
  getUserProfile: (by?: ByActor) => httpClient.get<CurrentUser>('/users/me', by),
  /** `data`: the whole profile, because the platform replaces the stored one. */
  updateUserProfile: (data: object, by: ByActor) => v4HttpClient.put<CurrentUser>('/users/me', data, by),

  getNotificationSettings: () =>
    httpClient.get<{ groups: NotificationPreferenceGroup[] }>('/notifications/preferences'),
  changeNotificationSettings: (data: NotificationPreferenceChange[], by: ByActor) =>
    httpClient.patch('/notifications/preferences', data, by),

  sendBugReport: (data: BugReportRequest, by: ByActor) => v2tHttpClient.post('/bug-reports', data, by),
  getSearchToken: () => searchHttpClient.post<{ token: string }>('/token'),
};
