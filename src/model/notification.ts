const NotificationChannels = { web: 'WEB', mobile: 'MOBILE', email: 'MAIL', inapp: 'IN_APP' } as const;
export type NotificationChannel = (typeof NotificationChannels)[keyof typeof NotificationChannels];

export type NotificationPreference = {
  type: string;
  title: string;
  description: string;
  /** Can be missing. The notification then counts as off. */
  options?: { channel: NotificationChannel; available: boolean; enabled: boolean }[];
};

export type NotificationPreferenceGroup = { title: string; items: NotificationPreference[] };

export type NotificationPreferenceChange = { type: string; enabled: boolean; channel: NotificationChannel };

/** The user's id at the push service, with a token that proves it. */
export type ExternalUserLoginIdToken = { userLoginId: string; token: string };
