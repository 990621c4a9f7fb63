/** The filters of the home plans, with the speed in megabits that each asks for. */
export const speedFilters = [
  { title: 'Show All', speed: '' },
  { title: '2 Gbps', speed: '2000' },
  { title: '1 Gbps', speed: '1000' },
  { title: '800 Mbps', speed: '800' },
  { title: '500 Mbps', speed: '500' },
  { title: '300 Mbps', speed: '300' },
  { title: '100 Mbps', speed: '100' },
  { title: '30 Mbps', speed: '30' },
] as const;
