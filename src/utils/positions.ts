/** A point on earth, in decimal degrees. */
export interface Position {
  latitude: number;
  longitude: number;
}

/** Whether numbers from outside name a point. A phone's map stops the app at one that does not exist. */
export const isPosition = ({ latitude, longitude }: Position) =>
  [latitude, longitude].every(Number.isFinite) && Math.abs(latitude) <= 90 && Math.abs(longitude) <= 180;

export const isSamePosition = (one: Position, other: Position) =>
  one.latitude === other.latitude && one.longitude === other.longitude;

export const positionOf = ({ latitude, longitude }: Position): Position => ({ latitude, longitude });
