export interface PlanFeature {
  type: string;
  quota?: string;
  desc?: string;
}

function parsed(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

/** The records of a list that a plan holds as JSON. Some catalogues escape its quotes once more; a broken one is empty. */
export function readPlanList<Entry extends object>(text: string | null | undefined): Entry[] {
  const list = typeof text === 'string' ? (parsed(text) ?? parsed(text.replaceAll('\\"', '"'))) : undefined;
  return Array.isArray(list) ? list.filter((entry) => typeof entry === 'object' && entry !== null) : [];
}

export const featuresOf = readPlanList<PlanFeature>;
