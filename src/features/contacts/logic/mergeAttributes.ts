import type { ContactAttribute as AttributeDefinition, ContactAttributeDisplayPreference } from '@/model/contact';
import type { ContactAttribute } from '../state/types';

/**
 * Joins each attribute's definition with its display settings. Left out are definitions without settings, and the
 * Instagram name, for which the app has no label.
 */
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
