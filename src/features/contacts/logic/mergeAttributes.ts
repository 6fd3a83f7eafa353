import type { ContactAttribute as AttributeDefinition, ContactAttributeDisplayPreference } from '@/model/contact';
import type { ContactAttribute } from '../state/types';

/** The preferences decide which attributes the app knows; a definition without one is left out. */
export function mergeAttributes(
  definitions: AttributeDefinition[],
  preferences: ContactAttributeDisplayPreference[],
): ContactAttribute[] {
  if (definitions.length === 0) return [];
  const byId = new Map(definitions.map((definition) => [definition.id, definition]));
  return preferences
    .filter(({ contactAttributeId }) => contactAttributeId !== 'builtin-igHandle')
    .map(({ contactAttributeId, pinned, position }) => ({
      ...byId.get(contactAttributeId),
      id: contactAttributeId,
      pinned,
      position,
    }));
}
