/** Loads the contact's automations, once there is a slice that keeps them. */
export const useWorkflowRuns = (_contactId?: string) => ({ refresh: async () => {} });
