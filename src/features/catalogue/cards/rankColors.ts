type RankColors = {gradient: readonly [string, string]; border: string; number: string};

const MEDALS: readonly RankColors[] = [
  {gradient: ['#E3A119', '#290092'], border: '#E3A119', number: '#E3A119'},
  {gradient: ['#B3BBC4', '#4B1FBC'], border: '#A6B4C4', number: '#C9D0F6'},
  {gradient: ['#A9470B', '#290092'], border: '#E55B07', number: '#E55B07'},
];
const OTHERS: RankColors = {gradient: ['#4414C2', '#1F075D'], border: 'transparent', number: '#FFFFFF'};

/** Gold, silver and bronze for the first three. */
export const getRankColors = (index: number) => MEDALS[index] ?? OTHERS;
