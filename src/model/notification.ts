export const NotificationChannels = { web: 'WEB', mobile: 'MOBILE', email: 'MAIL', inapp: 'IN_APP' } as const;
export type NotificationChannel = (typeof NotificationChannels)[keyof typeof NotificationChannels];

export type NotificationPreference = {
  type: string;
  title: string;
  description: string;
  options: { channel: NotificationChannel; available: boolean; enabled: boolean }[];
};

export type NotificationPreferenceGroup = { title: string; items: NotificationPreference[] };

export type NotificationPreferenceChange = { type: string; enabled: boolean; channel: NotificationChannel };

/** Who the push service should know this person as, with the proof of it. */
export type ExternalUserLoginIdToken = { userLoginId: string; token: string };
