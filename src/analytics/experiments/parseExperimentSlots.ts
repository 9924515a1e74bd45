const SLOT_PREFIX = 'enable_ab_';

const isFilled = (value: unknown): value is string => typeof value === 'string' && value.trim() !== '';

function parseSlot(text: string) {
  try {
    const {name, variation_id: variationId, start_date: startDate} = JSON.parse(text) ?? {};
    return isFilled(name) && isFilled(variationId) && isFilled(startDate) ? {name, variationId} : undefined;
  } catch {
    return undefined;
  }
}

/**
 * The experiments that this device takes part in, by name. One that two slots give different variations
 * is a conflict and takes part in nothing.
 */
export function parseExperimentSlots(values: Record<string, string>) {
  const variations = new Map<string, string>();
  const conflicts = new Set<string>();
  for (const [key, text] of Object.entries(values)) {
    const slot = key.startsWith(SLOT_PREFIX) ? parseSlot(text) : undefined;
    if (!slot) continue;
    const known = variations.get(slot.name);
    if (known !== undefined && known !== slot.variationId) conflicts.add(slot.name);
    variations.set(slot.name, slot.variationId);
  }
  for (const name of conflicts) variations.delete(name);
  return {variations: Object.fromEntries(variations), conflicts: [...conflicts]};
}
