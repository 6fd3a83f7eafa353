import { createContext, useContext } from 'react';

/** What the members' apps tell each other, without the platform. */
export const typingEventTypes = { typing: 'client-TYPING' } as const;

export type Trigger = (eventName: string, payload: object) => void;

/** Without a live connection around, an event reaches nobody. */
export const TriggerContext = createContext<{ trigger: Trigger }>({ trigger: () => {} });

/** Sends an event to the other members of the workspace who are online. */
export const useTrigger = () => useContext(TriggerContext);
