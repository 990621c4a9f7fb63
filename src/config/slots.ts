const slots = {
  1: { startTime: '09:30:00', endTime: '12:00:00' },
  2: { startTime: '12:00:00', endTime: '14:30:00' },
  3: { startTime: '14:30:00', endTime: '17:00:00' },
  4: { startTime: '17:00:00', endTime: '19:30:00' },
};

/** The times at which a technician can come: all of them, or the one with the given id. */
export const SLOTS = ({ id }: { id?: keyof typeof slots } = {}) => (id === undefined ? slots : slots[id]);
