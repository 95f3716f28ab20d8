/** Names a prefab that belongs to one level only. */
export const levelKey = (level: number, name: string): string => `level${level}_${name}`;
