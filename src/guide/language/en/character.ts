/** Classes, gear and companions. */
export const characterTexts = {
  'guide.ostravel.classes.lead':
    'Each class has a weapon of its own, fights at a reach of its own, and learns skills that no other has.',
  'guide.ostravel.classes.title': 'All classes',
  'guide.ostravel.classes.weapon': 'Weapon',
  'guide.ostravel.classes.damage': 'Damage',
  'guide.ostravel.classes.range': 'Reach',
  'guide.ostravel.classes.skills': 'Skills',
  'guide.ostravel.classes.skillUnlocks.title': 'Learning skills',
  'guide.ostravel.classes.skillUnlocks.body':
    'You begin with {startingSkills} skills. The others come by themselves as you rise, the last of them at level {lastSkillLevel}. Each can be studied further with Tomes of Knowledge, up to level {skillCap}: it then hits harder or lasts longer.\nBesides these every class has an ultimate. It is there from the start, and ready whenever your blows have filled its gauge.',

  'guide.ostravel.gear.lead':
    'You wear {slots} pieces, and each of them can be forged anew, rank after rank, without losing what you have made of it.',
  'guide.ostravel.gear.inventory.title': 'Where gear comes from',
  'guide.ostravel.gear.inventory.body':
    'A first set is for sale in {firstRegion}. Creatures drop pieces for your own class, and only such as you do not have yet. Strong enemies drop them more often, and great ones always. You can also forge each piece yourself, and then luck has no say in it.',
  'guide.ostravel.gear.progression.title': 'Forging and enhancing',
  'guide.ostravel.gear.progression.body':
    'In the workshop ([[key:crafting]]) you forge a piece from metal and darksteel. From the second rank on, the same piece of the rank before is melted into it, and the new one keeps its enhancement and everything that was written on it.\nA {scroll} makes a piece stronger by one step, up to +{maxEnhancement}. The first {safeSteps} steps always succeed. After that a scroll may be wasted, and from the step to +{breakingStep} on a failure destroys the piece. Carry a {ward} before you dare that: it breaks in place of your gear.\nThe chances of the steps that can fail: {enhanceOdds}.',
  'guide.ostravel.gear.campaignGate':
    'The story sets the pace: the ore of each region holds the metal of the best rank that you can wear by the time you leave it.',
  'guide.ostravel.gear.progression': 'What each rank costs',
  'guide.ostravel.gear.rankTitle': '{rarity} rank',
  'guide.ostravel.gear.rankMeta': '{metalCount} {metal} and {darksteel} darksteel a piece',
  'guide.ostravel.gear.commonRequirement': 'Worn from level {level}. Needs no earlier piece.',
  'guide.ostravel.gear.previousItemRequirement': 'Worn from level {level}. Uses up the same piece of the rank before.',
  'guide.ostravel.gear.metalConversion.title': 'Turning metal into better metal',
  'guide.ostravel.gear.metalConversion.body':
    'Metal that you have outgrown is not lost. In the workshop {conversion} pieces of one kind, with some copper, become one of the next. It is a slow way up, so mine where the right metal lies, if you can get there.',
  'guide.ostravel.gear.miningSources.title': 'Where metal comes from',
  'guide.ostravel.gear.miningSources.body':
    'Ore lies beside the roads of every region, and any mining pick will do. Some veins hold darksteel as well. The daily orders of each notice board pay in the metal of their region, and in darksteel.',
  'guide.ostravel.gear.miningBands': 'Which region holds which metal',
  'guide.ostravel.gear.miningBandTitle': 'Regions {first} to {last}',
  'guide.ostravel.gear.miningBandSingle': 'Region {first}',
  'guide.ostravel.gear.miningBandBody': '{metals}',
  'guide.ostravel.gear.codex': 'The codex',
  'guide.ostravel.gear.codexBody':
    'From level {level} on the codex rewards collectors. Some of its entries take materials from you, others only look at what you own, and each one that you complete makes you stronger for good.',

  'guide.ostravel.companions.lead':
    'A mount carries you, and a spirit lends you its strength. You have one of each beside you, and many more to choose from.',
  'guide.ostravel.companions.spirits': 'Spirits',
  'guide.ostravel.companions.spiritsBody':
    'There are {count} spirits. The one that you call on adds to your attack, your defense and your aim, and now and then it gives one of your blows something of its own.',
  'guide.ostravel.companions.mounts': 'Mounts',
  'guide.ostravel.companions.mountsBody':
    'There are {count} mounts, from ponies to dragons. The better ones run faster, quicken your blows and make you harder to hurt.',
  'guide.ostravel.companions.gradeCount': 'They come in {count} grades, from {lowestGrade} to {highestGrade}.',
  'guide.ostravel.companions.summon.title': 'Tickets, odds and fusion',
  'guide.ostravel.companions.summon.body':
    'Mounts and spirits answer to tickets. {mountQuest} opens the way to mounts, {spiritQuest} the way to spirits, and both give you tickets to begin with. After that the daily orders of every notice board pay one of each.\n{ticketOdds}\nWhatever is of the grade {confirmedGrade} or better first shows itself to you, and is yours once you have accepted it.\nThose that you do not need can become one that you do: fuse {copies} of the same grade, and you get one back. Its chance to be of the next grade is {fusionChance}; otherwise it is of the same. Each kind that you have ever owned adds a little to your strength for good, even after you have fused it away.',
  'guide.ostravel.companions.ticket': '- {ticket}: {odds}',
  'guide.ostravel.companions.mount-ticket-dawn': 'Dawn Mount Ticket',
  'guide.ostravel.companions.mount-ticket-twilight': 'Twilight Mount Ticket',
  'guide.ostravel.companions.spirit-ticket-dawn': 'Dawn Spirit Ticket',
  'guide.ostravel.companions.spirit-ticket-sunset': 'Sunset Spirit Ticket',
  'guide.ostravel.companions.odd': '{chance} {grade}',
} as const;
