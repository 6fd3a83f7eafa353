import { createContext, useContext } from 'react';

/** Events that the members' apps send to each other directly over the live connection. */
export const typingEventTypes = { typing: 'client-TYPING' } as const;

export type Trigger = (eventName: string, payload: object) => void;

/** The default, used without a live connection, sends nothing. */
export const TriggerContext = createContext<{ trigger: Trigger }>({ trigger: () => {} });

/** Its `trigger` sends an event to the other members of the workspace who are online. */
export const useTrigger = () => useContext(TriggerContext);
