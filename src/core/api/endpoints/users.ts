import type { BugReportRequest } from '@/model/bugReport';
import type { NotificationPreferenceChange, NotificationPreferenceGroup } from '@/model/notification';
import type { CurrentUser, Member } from '@/model/people';
import { httpClient, searchHttpClient, v2tHttpClient, v4HttpClient } from '../clients';

export const users = {
  /** `query` is a ready query text, "" for everybody. */
  getTeamMembers: (query: string) => httpClient.get<Member[]>(`/users?${query}`),
  getUserProfile: () => httpClient.get<CurrentUser>('/users/me'),
  updateUserProfile: (data: object) => v4HttpClient.put<CurrentUser>('/users/me', data),

  getNotificationSettings: () =>
    httpClient.get<{ groups: NotificationPreferenceGroup[] }>('/notifications/preferences'),
  changeNotificationSettings: (data: NotificationPreferenceChange[]) =>
    httpClient.patch('/notifications/preferences', data),

  sendBugReport: (data: BugReportRequest) => v2tHttpClient.post('/bug-reports', data),
  getSearchToken: () => searchHttpClient.post<{ token: string }>('/token'),
};
