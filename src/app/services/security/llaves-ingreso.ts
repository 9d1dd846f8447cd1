/** What the back end calls the members of the sign-in's requests. */
export const llavesIngreso = {
  cliente: 't2P4BjzN3ubHjDk',
  organizacion: 'jXTHVRKiYIQsElR',
  origen: 'pIUDs2YWC9OZSWh',
  userId: 'wdnX2IwKIhjf3hH',
  direccionIp: 'oN8vzPOAXf1RiKr',
  host: 'pUR3VSqhJ5b7LoT',
  usuario: 'hACVL3B7WbgpFcK',
  clave: 'rfLZJygAbh4p4zK',
  preguntas: 'ioJxM8jok57B4OJ',
} as const;
